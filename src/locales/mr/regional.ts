/**
 * Holds the Marathi wording for time format, first weekday and the hour a new study day begins.
 * Sample sentences show the effect of a choice through {{time}} and {{days}}. dayMidnight needs no
 * value, while dayBefore names the boundary: with 4:00, a session at 3:30 counts towards the
 * previous day.
 */
export const regional = {
  timeFormat: 'वेळेचा फॉरमॅट',
  hour12: '12-तास',
  hour24: '24-तास',
  timeSample: 'सेशनच्या वेळा {{time}} अशा दिसतील.',
  weekStartsOn: 'आठवडा सुरू होतो',
  sunday: 'रविवार',
  monday: 'सोमवार',
  saturday: 'शनिवार',
  weekSample: 'तुमचा आठवडा असा दिसेल: {{days}}.',
  newDayStartsAtSection: 'नवा दिवस सुरू होतो',
  newDayStartsAt: 'नवा दिवस सुरू होतो',
  newDayStartsAtSubtitle: 'एक अभ्यासाचा दिवस संपून पुढचा सुरू होतो ती वेळ',
  dayMidnight: 'तुमचा दिवस मध्यरात्रीपासून मध्यरात्रीपर्यंत असतो.',
  dayBefore: '{{time}} च्या आधीची सेशन्स आदल्या दिवसात मोजली जातात.',
  dayStartRefile:
    'जुनी सेशन्स आता ज्या दिवसात येतात त्या दिवसात हलवली जातात, त्यामुळे तुमची स्ट्रीक आणि एकूण वेळ यांचा हिशेब बरोबर राहतो.',
} as const;
