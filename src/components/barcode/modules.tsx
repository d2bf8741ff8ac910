import { Path, Svg } from '@/platform/drawing';

interface ModulesProps {
  /** "1" is dark, "0" is light. */
  rows: string[];
  width: number;
  height: number;
  fgColor?: string;
  bgColor?: string;
}

/** Draws the squares or bars of a code, scaled to the given size. */
export function Modules({ rows, width, height, fgColor = '#000', bgColor = '#fff' }: ModulesProps) {
  const path = rows.flatMap((row, y) =>
    Array.from(row.matchAll(/1+/g), ({ 0: run, index }) => `M${index} ${y}h${run.length}v1h-${run.length}z`),
  );
  return (
    <Svg
      width={width}
      height={height}
      viewBox={`0 0 ${rows[0]?.length ?? 0} ${rows.length}`}
      preserveAspectRatio="none"
      style={{ backgroundColor: bgColor }}
    >
      <Path d={path.join('')} fill={fgColor} />
    </Svg>
  );
}
