// Every control, by need. Screens take them from here; what isn't drawn (haptics, alerts, clock times…)
// comes from its own file.

// Ground

export { AppLogo, LOGO_OPTICAL_LIFT } from './AppLogo';
export { Card } from './Card';
export { type GlyphName, Icon, iconFont } from './Icon';
export { RichText } from './RichText';
export { Text } from './Text';
export { Touchable, type TouchableProps } from './Touchable';

// Buttons and choices

export { AppSwitch, SWITCH_WIDTH } from './AppSwitch';
export { Button } from './Button';
export { Chip } from './Chip';
export { Dropdown } from './Dropdown';
export { DropdownMenu, type DropdownOption } from './DropdownMenu';
export { WeekdayPills } from './WeekdayPills';

// Texts and values to enter

export { ClockDialPicker } from './ClockDialPicker';
export { DurationPicker } from './DurationPicker';
export { DurationPresetChips } from './DurationPresetChips';
export { GoalSlider } from './GoalSlider';
export { Input } from './Input';
export { TimeStepper } from './TimeStepper';

// Pages, their sections and rows

export { AppHeader, NAV_HEADER_HEIGHT } from './AppHeader';
export { Disclosure } from './Disclosure';
export { Divider } from './Divider';
export { ListRow } from './ListRow';
export { PageNotice, ReadFailedNotice } from './PageNotice';
export { SectionHeader } from './SectionHeader';
export { SettingsRow } from './SettingsRow';
export { SettingsSection } from './SettingsSection';
export { TipCard } from './TipCard';
export { TotalTile, type TotalTileData } from './TotalTile';

// Over the page

export { AppBottomSheet } from './AppBottomSheet';
export { AppDialog } from './AppDialog';
export { AppDialogHeader, AppModal, AppPickerDialog, MODAL_DISMISS_MS } from './AppModal';
export { Backdrop } from './Backdrop';
export { ConfirmModal } from './ConfirmModal';
export { DialogBody } from './DialogBody';
export { DialogFrame, DialogTitle } from './DialogFrame';
export { OverlayHost } from './OverlayHost';
export { OverlayPortal } from './OverlayPortal';

// Waiting and motion

export { ConfettiBurst } from './ConfettiBurst';
export { CountUp } from './CountUp';
export {
  BobbingCurvedArrow,
  CURVED_ARROW_H,
  CURVED_ARROW_TIP_INSET,
  CURVED_ARROW_W,
  CurvedArrow,
} from './CurvedArrow';
export { FadeInView } from './FadeInView';
export { Fold } from './Fold';
export { ProgressDot } from './ProgressDot';
export {
  Skeleton,
  SkeletonBox,
  SkeletonCard,
  SkeletonDivider,
  SkeletonGroup,
  SkeletonKpiRow,
} from './Skeleton';
