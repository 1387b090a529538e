/** What all notifications that are shown with the kit have in common. */
export const KIT_LOOK = {
  smallIcon: 'notification_icon',
  color: '#5A1BFB',
  pressAction: { id: 'default', launchActivity: 'default' },
};

/** The kit reads texts as HTML. */
export const kitText = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
