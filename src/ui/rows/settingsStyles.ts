/*
 * Supplies one style sheet per set of text styles, so components that get the same set share the
 * same object. Styles that need no text are created once, when the module loads. The hook takes
 * the current text styles, looks for a sheet already built for them, and only otherwise merges the
 * fixed part with the text-dependent entries.
 */
import { StyleSheet } from 'react-native';
import { layout, modal, radius, row, space, stroke, type TextStyles, useText } from '@/core/tokens';

/**
 * Both chips start from this, so the dashed one keeps the size and shape of the plain one. Without
 * `as const`, values such as 'row' would widen to string and no longer fit the style types.
 */
const subjectChip = {
  flexDirection: 'row',
  alignItems: 'center',
  paddingHorizontal: 14,
  paddingVertical: 8,
  borderRadius: 16,
  borderWidth: stroke.thin,
} as const;

const endsApart = { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' } as const;

/**
 * The selected variants hold only what differs, so they must come after their base style in a
 * style array. An unselected accent bubble already has its full border of 3, but transparent, so
 * selecting it changes the colour and doesn't move the content.
 */
const fixed = StyleSheet.create({
  container: { flex: 1 },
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
  accentBubbleSelected: { borderColor: '#FFFFFF' },
  themeSelectorContainer: { flexDirection: 'row', gap: 12 },
  themeCardOption: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    padding: space.sm,
    borderRadius: radius.md,
    borderWidth: stroke.thin,
  },
  themeCardSelected: { borderWidth: stroke.thick },
  themeIconMargin: { marginEnd: space.xs },
  modalTitleRow: { flexDirection: 'row', alignItems: 'center' },
  modalTitleRowWithDelete: endsApart,
  modalIconGap: { marginEnd: space.sm },
  modalButtonContainer: { flexDirection: 'row', gap: modal.actionGap },
  subjectColorDot: { width: 8, height: 8, borderRadius: 4, marginEnd: 8 },
  subjectChipEditButton: { marginStart: 8, padding: 2 },
  colorPickerContainer: { marginBottom: 16 },
  colorPickerRow: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  colorPickerDot: {
    width: 28,
    height: 28,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: stroke.thin,
    borderColor: 'rgba(0,0,0,0.1)',
  },
  colorPickerDotSelected: {
    borderWidth: stroke.thick,
    borderColor: '#FFFFFF',
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.3,
    shadowRadius: 2,
    elevation: 3,
  },
  todayRow: { ...endsApart, marginBottom: space.lg },
  goalValueRow: { ...endsApart, marginBottom: space.sm },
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
    borderRadius: radius.card,
    borderWidth: stroke.thin,
  },
  appInfoLogo: { width: 64, height: 64, borderRadius: radius.card, marginBottom: space.md },
});

/**
 * The entries spread a text style first and add their own margins after it, because the later
 * value wins.
 */
const withText = (text: TextStyles) => {
  // Android adds space above and below the glyphs by default, which would push the text off the
  // middle of a low pill.
  const pillText = { ...text.buttonSm, includeFontPadding: false };
  return {
    ...fixed,
    sectionLabel: text.sectionLabel,
    subjectChipText: pillText,
    addSubjectPillText: pillText,
    themeCardLabel: text.buttonSm,
    modalTitleText: text.modalTitle,
    modalDescText: { ...text.bodySm, marginBottom: modal.bodyGap },
    modalInput: {
      ...text.input,
      paddingVertical: space.md,
      paddingHorizontal: space.lg,
      marginVertical: space.lg,
      borderRadius: radius.sm,
      borderWidth: stroke.thin,
    },
    colorPickerLabel: { ...text.label, marginBottom: 8 },
    helperTip: { ...text.meta, marginTop: space.md },
    todayValue: text.statMd,
    todayGoalText: { ...text.meta, marginTop: row.metaMarginTop },
    goalValue: text.statSm,
    streakPillText: text.buttonSm,
    appInfoName: text.cardTitle,
    appInfoVersion: { ...text.meta, marginTop: row.metaMarginTop },
    appInfoTagline: { ...text.meta, marginTop: space.sm },
  };
};

/**
 * Keys are compared by identity, so an equal but separate text object gets its own sheet. The map
 * holds its keys weakly: a sheet can be freed once nothing else refers to its text styles.
 */
const sheets = new WeakMap<TextStyles, ReturnType<typeof withText>>();

/** The styles that settings pages, and what looks like them, share; their texts follow the language. */
export function useSettingsStyles() {
  const text = useText();
  let sheet = sheets.get(text);
  if (!sheet) {
    sheet = withText(text);
    sheets.set(text, sheet);
  }
  return sheet;
}
