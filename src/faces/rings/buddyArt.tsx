/*
 * Builds the mascot as a set of separate SVG pieces, coloured by the accent and the theme. The
 * pieces are bare shapes without a canvas: the caller wraps each in its own, so that it can move
 * or hide one without redrawing the others. Most share one coordinate frame and fit together when
 * their canvases lie on top of each other, so a shape that moves here can come apart from its
 * neighbours.
 */
import { Circle, G, Line, Path, Rect } from 'react-native-svg';

/**
 * The dark set swaps light and dark, so that the outline stands out from the paper in both. The
 * tint differs slightly from the paper, which sets the turning page off from the pages under it.
 * The accent is in neither set, as it comes from the caller.
 */
export const INKS = {
  light: { outline: '#2B3245', paper: '#FFFFFF', tint: '#F2EFFA' },
  dark: { outline: '#E8EAF2', paper: '#151C2B', tint: '#1B2436' },
};

/**
 * On a group, these reach all shapes inside, because SVG passes stroke properties down. Pieces
 * without a group spread them on the shape itself.
 */
const ROUND = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** The pieces of the mascot's drawing, in a frame 56 wide and 52 high unless said otherwise. */
export function buddyArt(accent: string, isDark: boolean) {
  const { outline, paper, tint } = isDark ? INKS.dark : INKS.light;
  // Widths are in units of the drawing and grow with it: at twice the frame's size, 1.7 becomes
  // 3.4 on the screen. This sets the stroke only. Open curves therefore also need a fill of none,
  // since SVG fills shapes with black by default.
  const ink = (strokeWidth: number) => ({ stroke: outline, strokeWidth });
  // StudyBuddy turns and scales some pieces around fixed points that match these coordinates: the
  // eyes around 28, 18, midway between them, the page around x = 28, where the book's spine is,
  // and the sparkle around its centre at 45, 12. If one of these pieces moves, its point must move
  // too.
  return {
    shirt: <Path d="M16 41Q16 28 28 27.5Q40 28 40 41Z" fill={accent} {...ink(1.7)} {...ROUND} />,
    head: (
      <G {...ROUND}>
        <Circle cx={28} cy={17} r={10.5} fill={paper} {...ink(1.7)} />
        <Path
          d="M18.5 16Q18 7.5 28 7Q38 7.5 37.5 16Q33 10.5 28.5 11.5Q24 10 18.5 16Z"
          fill={paper}
          {...ink(1.7)}
        />
        <Path d="M25.5 22Q28 24 30.5 22" fill="none" {...ink(1.53)} />
      </G>
    ),
    eyes: (
      <G fill={outline}>
        <Circle cx={24.5} cy={18} r={1.3} />
        <Circle cx={31.5} cy={18} r={1.3} />
      </G>
    ),
    openBook: (
      <G {...ROUND}>
        <Path
          d="M28 40C21 36 14 36 10 38V47.5C14 45.5 21 45.5 28 48C35 45.5 42 45.5 46 47.5V38C42 36 35 36 28 40Z"
          fill={accent}
          {...ink(1.7)}
        />
        <Path d="M28 38.5C22 35 16 35 11.5 36.8V45.5C16 43.8 22 43.8 28 46Z" fill={paper} {...ink(1.36)} />
        <Path d="M28 38.5C34 35 40 35 44.5 36.8V45.5C40 43.8 34 43.8 28 46Z" fill={paper} {...ink(1.36)} />
        <Path
          d="M15 39.4L24 38.6M15 42L24 41.2M32 38.6L41 39.4M32 41.2L41 42"
          strokeOpacity={0.45}
          {...ink(0.9)}
        />
        <Line x1={28} y1={38.5} x2={28} y2={46} {...ink(1.36)} />
      </G>
    ),
    turningPage: (
      <Path
        d="M28 39.2C33 36.4 37.5 36.4 41.2 37.7V44.4C37.5 43.1 33 43.1 28 44.9Z"
        fill={tint}
        {...ink(1.19)}
        {...ROUND}
      />
    ),
    closedBook: (
      <>
        <Rect x={14} y={41} width={28} height={7.5} rx={2.5} fill={accent} {...ink(1.7)} />
        <Line x1={16.5} y1={46.4} x2={39.5} y2={46.4} stroke={paper} strokeWidth={1.4} {...ROUND} />
        <Line x1={18.5} y1={41} x2={18.5} y2={48.5} strokeOpacity={0.6} {...ink(1.19)} />
      </>
    ),
    /** In a frame 28 wide, which starts 16 before the mascot's. */
    bottle: (
      <>
        <Rect x={15} y={35} width={7} height={13.5} rx={3} fill={paper} {...ink(1.53)} />
        <Path
          d="M15.2 42.5H21.8V45.5Q21.8 48.3 18.5 48.3Q15.2 48.3 15.2 45.5Z"
          fill={accent}
          fillOpacity={0.5}
        />
        <Rect x={16.8} y={31.2} width={3.4} height={4} rx={1} fill={accent} {...ink(1.36)} />
        <Line x1={16.1} y1={40} x2={20.9} y2={40} strokeOpacity={0.5} {...ink(0.8)} {...ROUND} />
      </>
    ),
    /** In a frame 30 wide, which starts 38 after the start of the mascot's. The same goes for the steam. */
    mug: (
      <G {...ROUND}>
        <Path d="M10.5 48.2Q15.5 49.9 20.5 48.2" fill="none" {...ink(1.53)} />
        <Path d="M19.2 42Q21.3 42.5 20.9 44.9Q20.6 46 19.4 45.8" fill="none" {...ink(1.53)} />
        <Path
          d="M11.5 41H18.5L17.5 46.5Q17.2 47.7 16.1 47.7H13.9Q12.8 47.7 12.5 46.5Z"
          fill={paper}
          {...ink(1.53)}
        />
        <Line x1={12.2} y1={42} x2={17.8} y2={42} stroke={accent} strokeWidth={2} />
      </G>
    ),
    steam: (
      <Path
        d="M14 40Q12.5 37 14 34Q15.5 31.5 14 29M16.5 40Q18 37 16.5 34Q15 31.5 16.5 29"
        fill="none"
        strokeOpacity={0.7}
        {...ink(1.3)}
        {...ROUND}
      />
    ),
    sparkle: (
      <Path
        d="M45 7.5Q45.9 11.1 49.5 12Q45.9 12.9 45 16.5Q44.1 12.9 40.5 12Q44.1 11.1 45 7.5Z"
        fill={accent}
      />
    ),
    exclamation: (
      <>
        <Line x1={12} y1={8.5} x2={12} y2={14} stroke={accent} strokeWidth={2.2} {...ROUND} />
        <Circle cx={12} cy={17.5} r={1.3} fill={accent} />
      </>
    ),
    question: (
      <>
        <Path
          d="M42.3 9.5Q42.3 6.5 45 6.5Q47.7 6.5 47.7 9Q47.7 11 45 11.8V13.2"
          fill="none"
          stroke={accent}
          strokeWidth={2}
          {...ROUND}
        />
        <Circle cx={45} cy={16.5} r={1.3} fill={accent} />
      </>
    ),
  };
}
