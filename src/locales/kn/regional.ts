/**
 * Words the Kannada settings for clock format, first weekday and the hour a new day begins.
 * dayMidnight takes no value, while dayBefore needs {{time}} and joins its case ending directly to
 * it. Sessions before that time count towards the previous day, so with a 4 AM start, one at 2 AM
 * belongs to the day before.
 */
export const regional = {
  timeFormat: 'ಸಮಯದ ಫಾರ್ಮ್ಯಾಟ್',
  hour12: '12-ಗಂಟೆ',
  hour24: '24-ಗಂಟೆ',
  timeSample: 'ಸೆಷನ್ ಸಮಯಗಳು {{time}} ಹೀಗೆ ಕಾಣುತ್ತವೆ.',
  weekStartsOn: 'ವಾರ ಆರಂಭವಾಗುವ ದಿನ',
  sunday: 'ಭಾನುವಾರ',
  monday: 'ಸೋಮವಾರ',
  saturday: 'ಶನಿವಾರ',
  weekSample: 'ನಿಮ್ಮ ವಾರ ಹೀಗಿರುತ್ತದೆ: {{days}}.',
  newDayStartsAtSection: 'ಹೊಸ ದಿನ ಆರಂಭ',
  newDayStartsAt: 'ಹೊಸ ದಿನ ಆರಂಭವಾಗುವ ಸಮಯ',
  newDayStartsAtSubtitle: 'ಒಂದು ಓದಿನ ದಿನ ಮುಗಿದು ಮುಂದಿನದು ಶುರುವಾಗುವ ಸಮಯ',
  dayMidnight: 'ನಿಮ್ಮ ದಿನ ಮಧ್ಯರಾತ್ರಿಯಿಂದ ಮಧ್ಯರಾತ್ರಿಯವರೆಗೆ.',
  dayBefore: '{{time}}ಕ್ಕಿಂತ ಮೊದಲಿನ ಸೆಷನ್\u200cಗಳು ಹಿಂದಿನ ದಿನಕ್ಕೆ ಸೇರುತ್ತವೆ.',
  dayStartRefile:
    'ಹಿಂದಿನ ಸೆಷನ್\u200cಗಳನ್ನು ಈಗ ಅವು ಬರುವ ದಿನಕ್ಕೆ ಮರುಹೊಂದಿಸಲಾಗುತ್ತದೆ, ಹಾಗಾಗಿ ನಿಮ್ಮ ಸ್ಟ್ರೀಕ್ ಮತ್ತು ಒಟ್ಟು ಸಮಯ ಸರಿಯಾಗಿರುತ್ತವೆ.',
} as const;
