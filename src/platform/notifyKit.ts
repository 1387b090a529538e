/** The Android options that all notifications shown with `react-native-notify-kit` have in common. */
export const KIT_LOOK = {
  smallIcon: 'notification_icon',
  color: '#5A1BFB',
  pressAction: { id: 'default', launchActivity: 'default' },
};

/** Escapes a text for the kit, which reads texts as HTML. */
export const kitText = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
