import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Circle, Path, Svg } from './drawing';
import { AMapReGeocode, fetchLocation, type Poi } from './location';
import { MapGround } from './map-ground';
import { type Coordinate, scaleAt, toCoordinate, toPoint, useMapMotion } from './map-motion';
import { usePersistFn } from './use-persist-fn';

interface MapViewProps {
  /** Centre of the map. */
  coordinate?: Coordinate;
  /** From 10 (a whole city) to 18 (single houses). */
  zoomLevel?: number;
  /** Accessibility labels of the map's buttons. Without it there are no buttons. */
  controls?: { zoomIn: string; zoomOut: string; locate: string };
  /** Called with the new centre after the user has moved the map. */
  onStatusChangeComplete?: (centre: Coordinate) => void;
  /** Called if the position is unknown or the permission is denied. */
  onLocateFailed?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Markers. */
  children?: ReactNode;
}

/** Default centre. */
const BEIJING = { latitude: 39.909, longitude: 116.3975 };

/** Returns the position of a coordinate on the map, as a style. */
type Project = (place: Coordinate) => { left: number; top: number };
const ProjectContext = createContext<Project>(() => ({ left: 0, top: 0 }));

/**
 * A map that can be dragged and zoomed. Pressing the name of a place centres it:
 * `<MapView coordinate={shop}><Marker active coordinate={shop} title="昆明店" /></MapView>`.
 */
export function MapView({
  coordinate = BEIJING,
  zoomLevel = 16,
  controls,
  onStatusChangeComplete,
  onLocateFailed,
  style,
  children,
}: MapViewProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [places, setPlaces] = useState<Poi[]>([]);
  const [phone, setPhone] = useState<Coordinate>();

  const { position, jumpTo, glideTo, zoomBy, handlers } = useMapMotion(
    { ...toPoint(coordinate), zoom: zoomLevel },
    rest => {
      const centre = toCoordinate(rest);
      findPlaces(centre);
      onStatusChangeComplete?.(centre);
    },
  );
  const searched = useRef<Coordinate>(undefined);
  function findPlaces(centre: Coordinate) {
    searched.current = centre;
    AMapReGeocode(String(centre.latitude), String(centre.longitude))
      .then(({ pois = [] }) => {
        if (searched.current === centre) setPlaces(pois);
      })
      .catch(() => {});
  }
  const follow = usePersistFn((centre: Coordinate) => {
    jumpTo(toPoint(centre));
    findPlaces(centre);
  });
  const { latitude, longitude } = coordinate;
  useEffect(() => follow({ latitude, longitude }), [latitude, longitude]);

  async function locate() {
    try {
      const fix = await fetchLocation();
      const here = { latitude: Number(fix.latitude), longitude: Number(fix.longitude) };
      setPhone(here);
      glideTo(toPoint(here));
    } catch {
      onLocateFailed?.();
    }
  }

  const scale = scaleAt(position.zoom);
  const project: Project = place => {
    const { x, y } = toPoint(place);
    return {
      left: (x - position.x) * scale + size.width / 2,
      top: (y - position.y) * scale + size.height / 2,
    };
  };

  return (
    <ProjectContext value={project}>
      <View style={[styles.map, style]} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
        <View {...handlers} style={[StyleSheet.absoluteFill, styles.ground]}>
          {size.width ? <MapGround position={position} size={size} places={places} /> : null}
          {withoutOverlaps(places, project).map(place => (
            <Pressable
              key={place.id}
              role="button"
              onPress={() => glideTo(toPoint(place))}
              style={({ pressed }) => [styles.place, project(place), pressed && styles.pressed]}
            >
              <View style={styles.dot} />
              <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.name}>
                {place.name}
              </Text>
            </Pressable>
          ))}
          {phone ? <View style={[styles.phone, project(phone)]} /> : null}
          {children}
        </View>
        {controls ? (
          <View style={styles.controls}>
            <View style={styles.floating}>
              <Control label={controls.locate} onPress={locate}>
                <Circle cx={12} cy={12} r={5.5} />
                <Path d="M12 2.5v4M12 17.5v4M2.5 12h4M17.5 12h4" />
              </Control>
            </View>
            <View style={styles.floating}>
              <Control label={controls.zoomIn} onPress={() => zoomBy(1)}>
                <Path d="M12 5v14M5 12h14" />
              </Control>
              <Control label={controls.zoomOut} onPress={() => zoomBy(-1)}>
                <Path d="M5 12h14" />
              </Control>
            </View>
          </View>
        ) : null}
      </View>
    </ProjectContext>
  );
}

/** Leaves out names that would overlap one closer to the centre. */
function withoutOverlaps(places: Poi[], project: Project) {
  const shown: ReturnType<Project>[] = [];
  return places.filter(place => {
    const { left, top } = project(place);
    const isFree = shown.every(other => Math.abs(other.left - left) > 96 || Math.abs(other.top - top) > 40);
    if (isFree) shown.push({ left, top });
    return isFree;
  });
}

interface MarkerProps {
  coordinate: Coordinate;
  title?: string;
  description?: string;
  /** Shows the title and description. */
  active?: boolean;
}

/** A pin on the map. */
export function Marker({ coordinate, title, description, active }: MarkerProps) {
  const project = useContext(ProjectContext);
  return (
    <View accessible aria-label={title} style={[styles.marker, project(coordinate)]}>
      {active && (title || description) ? (
        <View style={styles.bubble}>
          {title ? <Text style={styles.title}>{title}</Text> : null}
          {description ? <Text style={styles.description}>{description}</Text> : null}
        </View>
      ) : null}
      <Svg width={28} height={36} viewBox="0 0 28 36">
        <Path d="M14 35C9 27 2 21.5 2 13.5a12 12 0 0 1 24 0C26 21.5 19 27 14 35Z" fill="#0F2063" />
        <Circle cx={14} cy={13.5} r={4.5} fill="#fff" />
      </Svg>
    </View>
  );
}

function Control({ label, onPress, children }: { label: string; onPress: () => void; children: ReactNode }) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      onPress={onPress}
      style={({ pressed }) => [styles.control, pressed && styles.pressed]}
    >
      <Svg width={20} height={20} viewBox="0 0 24 24" fill="none" stroke="#444b5a" strokeWidth={2}>
        {children}
      </Svg>
    </Pressable>
  );
}

const floating = { borderRadius: 8, backgroundColor: '#fff', boxShadow: '0 1px 6px rgba(15, 32, 99, 0.16)' };

const styles = StyleSheet.create({
  map: { overflow: 'hidden', backgroundColor: '#f2f3f6' },
  ground: { touchAction: 'none', userSelect: 'none', cursor: 'pointer' } as ViewStyle,
  place: {
    position: 'absolute',
    alignItems: 'center',
    width: 120,
    marginLeft: -60,
    marginTop: -9,
    paddingVertical: 5,
  },
  dot: {
    width: 8,
    height: 8,
    borderWidth: 1.5,
    borderColor: '#fff',
    borderRadius: 4,
    backgroundColor: '#7a86a8',
  },
  name: {
    maxWidth: '100%',
    color: '#4d5873',
    fontSize: 11,
    lineHeight: 15,
    textShadowColor: '#fff',
    textShadowRadius: 2,
  },
  phone: {
    position: 'absolute',
    width: 16,
    height: 16,
    marginLeft: -8,
    marginTop: -8,
    borderWidth: 3,
    borderColor: '#fff',
    borderRadius: 8,
    backgroundColor: '#1296fb',
    boxShadow: '0 0 0 8px rgba(18, 150, 251, 0.16)',
  },
  marker: {
    position: 'absolute',
    width: 240,
    marginLeft: -120,
    alignItems: 'center',
    transform: [{ translateY: '-100%' }],
  },
  bubble: { ...floating, maxWidth: '100%', marginBottom: 6, paddingHorizontal: 12, paddingVertical: 8 },
  title: { color: '#222', fontSize: 14, fontWeight: '600', lineHeight: 20 },
  description: { color: '#6e6e6e', fontSize: 12, lineHeight: 17 },
  controls: { position: 'absolute', right: 12, bottom: 12, gap: 10 },
  floating,
  control: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
