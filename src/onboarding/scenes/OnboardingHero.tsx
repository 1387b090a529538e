/*
 * Paints an animated illustration on a grid of 128 by 128 and scales it to the requested size.
 * Still shapes share layers, and each moving part has a layer with its own keyframes and a pivot
 * in grid coordinates. The order of the layers is the painting order, so moving one changes what
 * covers what. The mascot's parts come from shared art and are spread over several layers, which
 * line up only because each applies the same transform.
 */
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Line, Path, Rect } from 'react-native-svg';
import { lighten } from '@/core/color';
import { buddyArt, INKS } from '@/faces/rings/buddyArt';
import { LOOPS } from '@/faces/rings/buddyMotion';
import { SCENE_LAP_MS, Scene, SceneLayer, type SceneMotion, Steam, sway } from '@/ui';

/**
 * These colours stay the same whatever the accent is.
 */
const GOLD = '#FBBF24';
const FLAME = '#F97316';
const LEAF = '#34C38F';
const SLATE = '#94A3B8';
const BLUSH = '#F472A0';
/** The position and scale of the mascot's drawing in this one. */
const BUDDY = 'translate(22 34) scale(1.5)';

/**
 * Both helpers return one complete keyframe, so the tables below list only scales and angles.
 */
const grown = (scale: number) => ({ transform: [{ scale }] });
const turned = (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] });

/** Twice in each lap of the scene, a pulse runs through the badges, from the lowest to the highest. */
const pulse = (place: number): SceneMotion => ({
  animationName: { '0%': grown(1), '5.56%': grown(1.05), '11.11%': grown(1), '100%': grown(1) },
  animationDuration: SCENE_LAP_MS / 2,
  animationDelay: 1033 + 233.3 * place,
});

/**
 * The arm swings during the first 32% and rests for the remainder. It starts and ends at 0
 * degrees, so the repeat is seamless.
 */
const WAVE: SceneMotion = {
  animationName: {
    '0%': turned(0),
    '6%': turned(-12),
    '12%': turned(14),
    '18%': turned(-12),
    '24%': turned(14),
    '32%': turned(0),
    '100%': turned(0),
  },
};

/**
 * The eyes stay open for 88% of the cycle, then close and open again within 8%. They shrink to a
 * tenth rather than to nothing, which leaves a thin line as the closed lid. Half a lap as duration
 * gives two blinks per lap.
 */
const BLINK: SceneMotion = {
  animationName: {
    '0%': { transform: [{ scaleY: 1 }] },
    '88%': { transform: [{ scaleY: 1 }] },
    '92%': { transform: [{ scaleY: 0.1 }] },
    '96%': { transform: [{ scaleY: 1 }] },
    '100%': { transform: [{ scaleY: 1 }] },
  },
  animationDuration: SCENE_LAP_MS / 2,
};

/**
 * The duration must follow the spread, or the loop's own value would replace it and the page could
 * fall out of step with the scene.
 */
const PAGE_TURN: SceneMotion = { ...LOOPS.pageTurn, animationDuration: SCENE_LAP_MS };

/** The mascot waves from its desk, in front of a big stopwatch and surrounded by badges to earn. */
export function OnboardingHero({ size, accent }: { size: number; accent: string }) {
  // All shapes are filled, so the inks of the light theme also work on a dark page.
  const { outline, paper, tint } = INKS.light;
  // The art arrives in separate pieces, so the eyes and the turning page can move while the shirt,
  // head and book stay still.
  const art = buddyArt(accent, false);

  // Signs are drawn around the origin and then moved to x and y. The pivot is the same point, so a
  // badge grows from its centre. The place only sets the delay: 1033 ms for place 0 and about 1733
  // ms for place 3.
  const badge = (place: number, x: number, y: number, sign: ReactNode) => (
    <SceneLayer motion={pulse(place)} pivot={[x, y]}>
      <G transform={`translate(${x} ${y})`}>
        <Circle r={9.5} fill={paper} strokeWidth={1.8} />
        {sign}
      </G>
    </SceneLayer>
  );

  // The arm comes before the desk layer, so the shirt covers its shoulder end. It is stroked twice
  // along one path, 10.5 wide in ink and 5.8 in the accent, which leaves an outline of 2.35 on
  // each side. Pivots inside the mascot are given after its transform: the point 28, 18 of its
  // drawing becomes 22 + 1.5 * 28 = 64 and 34 + 1.5 * 18 = 61, the pivot of the blink. The gold
  // knob sits 35.5 above the centre and turns about it, so it stays on the dial's ring.
  return (
    <Scene width={128} height={128} ink={outline} inkWidth={2.2} style={{ width: size, alignSelf: 'center' }}>
      <SceneLayer>
        <Path d="M64 22V15M90.5 30L94 25.5" stroke={SLATE} strokeWidth={4} />
        <Rect x={56.5} y={8.5} width={15} height={6.5} rx={3} fill={accent} />
        <Circle cx={64} cy={64} r={42} fill={paper} />
        <Circle cx={64} cy={64} r={35.5} fill={lighten(accent, 0.8)} stroke="none" />
        <Circle cx={64} cy={64} r={35.5} stroke={accent} strokeOpacity={0.2} strokeWidth={5} />
        <Path d="M28.5 64A35.5 35.5 0 0 1 99.5 64" stroke={accent} strokeWidth={5} />
        {[-60, -30, 0, 30, 60].map((hour) => (
          <Line
            key={hour}
            x1={64}
            x2={64}
            y1={35}
            y2={37.5}
            strokeWidth={1.3}
            strokeOpacity={0.45}
            transform={`rotate(${hour} 64 64)`}
          />
        ))}
      </SceneLayer>
      <SceneLayer motion={sway(50)} pivot={[64, 64]}>
        <Circle cx={64} cy={28.5} r={3.4} fill={GOLD} strokeWidth={1.6} />
      </SceneLayer>
      <SceneLayer motion={WAVE} pivot={[77, 86]}>
        <Path d="M77 86Q87 84 89.5 73" strokeWidth={10.5} />
        <Path d="M77 86Q87 84 89.5 73" stroke={accent} strokeWidth={5.8} />
        <Circle cx={90.3} cy={68.5} r={4.6} fill={paper} />
      </SceneLayer>
      <SceneLayer>
        <Ellipse cx={64} cy={123} rx={52} ry={2.6} fill={accent} fillOpacity={0.16} stroke="none" />
        <Path d="M22 112L19 122.5M106 112L109 122.5" stroke={SLATE} strokeWidth={3} />
        <Rect x={8} y={106} width={112} height={6} rx={3} fill={tint} />
        <G transform={BUDDY} stroke="none">
          {art.shirt}
          {art.head}
          <Path d="M18.5 16Q18 7.5 28 7Q38 7.5 37.5 16Q33 10.5 28.5 11.5Q24 10 18.5 16Z" fill={outline} />
          <Ellipse cx={22} cy={21} rx={1.7} ry={1.1} fill={BLUSH} fillOpacity={0.7} />
          <Ellipse cx={34} cy={21} rx={1.7} ry={1.1} fill={BLUSH} fillOpacity={0.7} />
          {art.openBook}
        </G>
        <G strokeWidth={1.8}>
          <Rect x={11.5} y={100.5} width={21} height={5.5} rx={1.6} fill={GOLD} />
          <Path d="M22 92V85" stroke={LEAF} />
          <Path d="M22 88Q14.5 88.5 14 81.5Q21.5 81 22 88Z" fill={LEAF} />
          <Path d="M22 86Q22 78 29.5 78.5Q30 86 22 86Z" fill={LEAF} />
          <Path d="M16.5 92H27.5L26 100.5H18Z" fill={paper} />
          <Path d="M110 97.5Q114.5 97 114 100.5Q113.5 103.2 109.5 102.8" stroke={SLATE} />
          <Path d="M98 95H110.5L109.5 103.5Q109.2 106 107 106H101.5Q99.3 106 99 103.5Z" fill={paper} />
          <Line x1={101} x2={107.5} y1={99} y2={99} stroke={accent} strokeWidth={2.2} />
        </G>
      </SceneLayer>
      <SceneLayer motion={BLINK} pivot={[64, 61]}>
        <G transform={BUDDY} stroke="none">
          {art.eyes}
        </G>
      </SceneLayer>
      <Steam x={[103, 107.5]} y={91.5} stroke={SLATE} strokeWidth={1.5} />
      <SceneLayer motion={PAGE_TURN} pivot={[64, 97]}>
        <G transform={BUDDY} stroke="none">
          {art.turningPage}
        </G>
      </SceneLayer>
      {badge(0, 12, 63, <Path d="M-4.2 0.3L-1.3 3.2L4.3 -3" stroke={LEAF} strokeWidth={2.6} />)}
      {badge(1, 116, 56, <Path d="M-4.2 4V1.5M0 4V-1.2M4.2 4V-4" stroke={accent} strokeWidth={2.8} />)}
      {badge(
        2,
        19,
        30,
        <G stroke="none">
          <Path
            d="M0.4 -6.4C1 -3 5 -2 5 1.6A5 4.6 0 0 1 -5 1.6C-5 -0.4 -4 -1.8 -2.9 -2.6L-2 -0.9C-2 -3 -1.4 -5 0.4 -6.4Z"
            fill={FLAME}
          />
          <Path d="M0 0.2C1 1.6 2.2 2.3 2.2 3.7A2.2 2 0 0 1 -2.2 3.7C-2.2 2.3 -1 1.6 0 0.2Z" fill={GOLD} />
        </G>,
      )}
      {badge(
        3,
        110,
        22,
        <Path
          d="M0 -5.2L1.6 -1.9L5.2 -1.4L2.6 1.2L3.2 4.8L0 3.1L-3.2 4.8L-2.6 1.2L-5.2 -1.4L-1.6 -1.9Z"
          fill={GOLD}
          stroke={GOLD}
          strokeWidth={1.2}
        />,
      )}
      <SceneLayer motion={pulse(4)} pivot={[38, 13]}>
        <G stroke="none">
          <Path d="M38 7Q39.2 11.8 44 13Q39.2 14.2 38 19Q36.8 14.2 32 13Q36.8 11.8 38 7Z" fill={GOLD} />
          <Path
            d="M88 7Q88.7 9.8 91.5 10.5Q88.7 11.2 88 14Q87.3 11.2 84.5 10.5Q87.3 9.8 88 7Z"
            fill={accent}
          />
          <Circle cx={6} cy={45} r={1.3} fill={accent} />
          <Circle cx={122} cy={39} r={1.3} fill={GOLD} />
          <Circle cx={119} cy={77} r={1.3} fill={accent} />
        </G>
      </SceneLayer>
    </Scene>
  );
}
