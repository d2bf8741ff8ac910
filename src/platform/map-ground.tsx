import { useMemo } from 'react';
import { View } from 'react-native';
import { Path, Svg } from './drawing';
import type { Poi } from './location';
import { type Position, scaleAt, toPoint } from './map-motion';
import { drawStreets } from './map-streets';

/** The drawing is larger than the map by this factor, so that it isn't redrawn at every movement. */
const OVERSCAN = 1.25;

const colors = {
  park: '#dcecd9',
  building: '#e7e9ee',
  water: '#c5dcf3',
  edge: '#dfe3ea',
  street: '#fff',
};

interface MapGroundProps {
  position: Position;
  /** Size of the map. */
  size: { width: number; height: number };
  /** Places whose name says that they are a park are drawn as one. */
  places: Poi[];
}

/** Draws the map's streets, buildings, parks and river. */
export function MapGround({ position, size, places }: MapGroundProps) {
  // Between two zoom levels the drawing is scaled instead of redrawn.
  const drawnScale = scaleAt(Math.round(position.zoom));
  const [width, height] = [size.width / drawnScale, size.height / drawnScale];
  const [x, y] = [Math.round(position.x / width) * width, Math.round(position.y / height) * height];

  const drawing = useMemo(() => {
    const from = { x: x - OVERSCAN * width, y: y - OVERSCAN * height };
    const to = { x: x + OVERSCAN * width, y: y + OVERSCAN * height };
    const { river, parks, buildings, streets } = drawStreets({
      from,
      to,
      scale: drawnScale,
      parks: places.filter(({ name }) => name.endsWith('公园')).map(toPoint),
    });
    return (
      <Svg width="100%" height="100%" fill="none" strokeLinejoin="round" strokeLinecap="round">
        <Path d={parks} fill={colors.park} />
        <Path d={buildings} fill={colors.building} />
        <Path d={river} stroke={colors.water} strokeWidth={Math.max(8, drawnScale * 0.5)} />
        {streets.map((street, rank) => (
          <Path key={`edge ${rank}`} d={street} stroke={colors.edge} strokeWidth={5 + rank * 3} />
        ))}
        {streets.map((street, rank) => (
          <Path key={rank} d={street} stroke={colors.street} strokeWidth={3.5 + rank * 3} />
        ))}
      </Svg>
    );
  }, [x, y, width, height, drawnScale, places]);

  const scale = scaleAt(position.zoom);
  return (
    <View
      style={{
        position: 'absolute',
        pointerEvents: 'none',
        width: size.width * OVERSCAN * 2,
        height: size.height * OVERSCAN * 2,
        left: size.width * (0.5 - OVERSCAN),
        top: size.height * (0.5 - OVERSCAN),
        transform: [
          { translateX: (x - position.x) * scale },
          { translateY: (y - position.y) * scale },
          { scale: scale / drawnScale },
        ],
      }}
    >
      {drawing}
    </View>
  );
}
