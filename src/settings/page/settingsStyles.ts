/*
 * Holds styles that can be shared between settings components, created once when the module loads.
 * Colours of the theme are left out for that reason; a component lays them over these styles while
 * rendering, as the option cards do.
 */
import { StyleSheet } from 'react-native';
import { layout, radius, row, space, stroke } from '@/core/tokens';

/**
 * Kept outside the sheet so that the chip and the dashed pill can both be built from it and keep
 * equal padding and borders. `as const` keeps values such as 'row' literal, which the style types
 * require.
 */
const subjectChip = {
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: 14,
  paddingVertical: 8,
  borderRadius: 16,
  borderWidth: stroke.thin,
} as const;

/**
 * Sizes and radii belong together: the dot of 8 is a circle because its radius is 4, and the track
 * of 10 has round ends because its radius is 5. Change them in pairs. The bubble's transparent
 * border reserves its 3 units, so colouring that border does not move the content.
 */
export const settingsStyles = StyleSheet.create({
  subjectsContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm, marginTop: space.xs },
  subjectChip,
  addSubjectPill: { ...subjectChip, borderStyle: 'dashed', justifyContent: 'center' },
  accentBubble: {
    flex: 1,
    height: 36,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: 'transparent',
  },
  themeSelectorContainer: { flexDirection: 'row', gap: 12 },
  themeCardOption: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
  },
  themeIconMargin: { marginEnd: space.xs },
  subjectColorDot: { width: 8, height: 8, borderRadius: 4, marginEnd: 8 },
  subjectChipEditButton: { marginStart: 8, padding: 2 },
  helperTip: { marginTop: space.md },
  todayRow: { flexDirection: 'row', alignItems: 'center', gap: space.md, marginBottom: space.lg },
  streakPill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.sm,
    paddingVertical: space.xs,
    borderRadius: radius.md,
  },
  progressTrack: { height: 10, borderRadius: 5, overflow: 'hidden' },
  progressFill: { height: '100%', borderRadius: 5 },
  appInfoCard: {
    alignItems: 'center',
    paddingVertical: space.xxl,
    paddingHorizontal: space.xl,
    marginTop: layout.groupGap,
  },
  appInfoLogo: { width: 64, height: 64, borderRadius: radius.card, marginBottom: space.md },
  appInfoVersion: { marginTop: row.metaMarginTop },
  appInfoTagline: { marginTop: space.sm, textAlign: 'center' },
});
