import { useMemo } from 'react';
import { View } from 'react-native';
import { Path, Svg } from './drawing';
import type { Poi } from './location';
import { type Position, scaleAt, toPoint } from './map-motion';
import { drawStreets } from './map-streets';

/** The streets reach beyond the map's edges, so that they are drawn anew only now and then while it moves. */
const REACH = 1.25;

const colors = {
  park: '#dcecd9',
  building: '#e7e9ee',
  water: '#c5dcf3',
  edge: '#dfe3ea',
  street: '#fff',
};

interface MapGroundProps {
  position: Position;
  /** Of the map. */
  size: { width: number; height: number };
  /** Where parks are drawn. */
  places: Poi[];
}

/** What the map shows under its names. */
export function MapGround({ position, size, places }: MapGroundProps) {
  // While two fingers zoom, the drawing is stretched.
  const drawn = scaleAt(Math.round(position.zoom));
  const [width, height] = [size.width / drawn, size.height / drawn];
  const [x, y] = [Math.round(position.x / width) * width, Math.round(position.y / height) * height];

  const drawing = useMemo(() => {
    const from = { x: x - REACH * width, y: y - REACH * height };
    const to = { x: x + REACH * width, y: y + REACH * height };
    const { river, parks, buildings, streets } = drawStreets({
      from,
      to,
      scale: drawn,
      parks: places.filter(({ name }) => name.endsWith('公园')).map(toPoint),
    });
    return (
      <Svg width="100%" height="100%" fill="none" strokeLinejoin="round" strokeLinecap="round">
        <Path d={parks} fill={colors.park} />
        <Path d={buildings} fill={colors.building} />
        <Path d={river} stroke={colors.water} strokeWidth={Math.max(8, drawn * 0.5)} />
        {streets.map((street, rank) => (
          <Path key={`edge ${rank}`} d={street} stroke={colors.edge} strokeWidth={5 + rank * 3} />
        ))}
        {streets.map((street, rank) => (
          <Path key={rank} d={street} stroke={colors.street} strokeWidth={3.5 + rank * 3} />
        ))}
      </Svg>
    );
  }, [x, y, width, height, drawn, places]);

  const scale = scaleAt(position.zoom);
  return (
    <View
      style={{
        position: 'absolute',
        pointerEvents: 'none',
        width: size.width * REACH * 2,
        height: size.height * REACH * 2,
        left: size.width * (0.5 - REACH),
        top: size.height * (0.5 - REACH),
        transform: [
          { translateX: (x - position.x) * scale },
          { translateY: (y - position.y) * scale },
          { scale: scale / drawn },
        ],
      }}
    >
      {drawing}
    </View>
  );
}
