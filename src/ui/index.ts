// The controls, hooks and functions of `ui/`, grouped by purpose. Code that must run without React Native
// imports `haptics`, `timeFormat`, `overlays/alert` and `inputs/clockTime` from their own files.

// Basics

export { AppLogo, LOGO_OPTICAL_LIFT } from './AppLogo';
export { Card } from './Card';
export { FitText } from './FitText';
export { type GlyphName, Icon, iconFont } from './Icon';
export { Live } from './Live';
export { Pressable } from './Pressable';
export { RichText } from './RichText';
export { Ruler } from './Ruler';
export { RunningClock } from './RunningClock';
export { Text } from './Text';
export { Touchable, type TouchableProps } from './Touchable';

// Buttons and choices

export { Button } from './Button';
export { AppSwitch, SWITCH_WIDTH } from './inputs/AppSwitch';
export { Chip } from './inputs/Chip';
export { ChipScroller } from './inputs/ChipScroller';
export { Dropdown } from './inputs/Dropdown';
export { WeekdayPills } from './inputs/WeekdayPills';
export { DropdownMenu } from './overlays/DropdownMenu';

// Texts and values to enter

export { ClockDialPicker } from './inputs/ClockDialPicker';
export { DurationPicker } from './inputs/DurationPicker';
export { DurationPresetChips } from './inputs/DurationPresetChips';
export { Input } from './inputs/Input';
export { TimeStepper } from './inputs/TimeStepper';

// Pages, their sections and rows

export { AppHeader } from './AppHeader';
export { PageNotice, ReadFailedNotice } from './PageNotice';
export { PageScroller } from './PageScroller';
export { Disclosure } from './rows/Disclosure';
export { Divider } from './rows/Divider';
export { ListRow } from './rows/ListRow';
export { SectionHeader } from './rows/SectionHeader';
export { SettingsRow } from './rows/SettingsRow';
export { SettingsSection } from './rows/SettingsSection';
export { TipCard } from './rows/TipCard';
export { TotalTile, type TotalTileData } from './rows/TotalTile';

// Dialogs, sheets and menus over the page

export { AppBottomSheet } from './overlays/AppBottomSheet';
export { AppDialog } from './overlays/AppDialog';
export { AppDialogHeader, AppModal, AppPickerDialog, MODAL_DISMISS_MS } from './overlays/AppModal';
export { Backdrop } from './overlays/Backdrop';
export { ConfirmModal } from './overlays/ConfirmModal';
export { DialogBody } from './overlays/DialogBody';
export { DialogFrame, DialogTitle } from './overlays/DialogFrame';
export { HeaderMenu, type HeaderMenuItem } from './overlays/HeaderMenu';
export { OverlayHost } from './overlays/OverlayHost';
export { OverlayPortal } from './overlays/OverlayPortal';
export { OverAnyPage, PageLayer, WhileInFront } from './overlays/PageLayer';

// Waiting and motion

export { ConfettiBurst } from './motion/ConfettiBurst';
export { CountUp } from './motion/CountUp';
export {
  BobbingCurvedArrow,
  CURVED_ARROW_H,
  CURVED_ARROW_TIP_INSET,
  CurvedArrow,
} from './motion/CurvedArrow';
export { FadeInView } from './motion/FadeInView';
export { Fold } from './motion/Fold';
export { KeyboardLift } from './motion/KeyboardLift';
export { ProgressDot } from './motion/ProgressDot';
export { EASE_OUT_CUBIC, riseIn } from './motion/riseIn';
export { SCENE_LAP_MS, Scene, SceneLayer, type SceneMotion, Steam, sway } from './motion/Scene';
export {
  Skeleton,
  SkeletonBox,
  SkeletonCard,
  SkeletonDivider,
  SkeletonGroup,
  SkeletonKpiRow,
} from './motion/Skeleton';

// Hooks and functions

export { impactAsync, notificationAsync, selectionAsync, vibrate } from './haptics';
export { type ClockTime, clockFromMinutes, clockTo24h } from './inputs/clockTime';
export { sliderProps, TAP_MS } from './inputs/sliderProps';
export { useMeantTouch } from './inputs/useMeantTouch';
export { useKeyboardClearance } from './motion/useKeyboardClearance';
export { useLoop } from './motion/useLoop';
export { useReduceMotion } from './motion/useReduceMotion';
export { useTween } from './motion/useTween';
export { currentAlert, reported, SAVE_FAILED, showAlert, showSaveFailed } from './overlays/alert';
export { OverlayContext } from './overlays/overlays';
export { type DropdownAnchor, useAnchor } from './overlays/useAnchor';
export { useBack } from './overlays/useBack';
export { useOverlayFade } from './overlays/useOverlayFade';
export { useTimeFormat } from './timeFormat';
export { usePresses } from './usePresses';
export { useShownText } from './useShownText';
export { goBack, useGoOn, useSuccession } from './ways';
