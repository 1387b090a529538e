/** The Android options of all notifications that are shown with `react-native-notify-kit`. */
export const KIT_LOOK = {
  smallIcon: 'notification_icon',
  color: '#5A1BFB',
  pressAction: { id: 'default', launchActivity: 'default' },
};

/** Escapes a text for the kit, which reads texts as HTML. */
export const kitText = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
