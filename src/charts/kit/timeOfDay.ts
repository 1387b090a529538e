/** The bands of a day, in clock hours. The hour `from` belongs to the band, the hour `to` to the next. */
export const TIME_OF_DAY_BANDS = [
  { id: 'earlyMorning', from: 4, to: 8, icon: 'weather-sunset-up' },
  { id: 'midMorning', from: 8, to: 12, icon: 'coffee-outline' },
  { id: 'afternoon', from: 12, to: 16, icon: 'weather-sunny' },
  { id: 'lateAfternoon', from: 16, to: 20, icon: 'weather-sunset-down' },
  { id: 'evening', from: 20, to: 0, icon: 'weather-night' },
  { id: 'lateNight', from: 0, to: 4, icon: 'sleep' },
] as const;

/** Returns the index of a clock hour's band in `TIME_OF_DAY_BANDS`. */
export const bandOfHour = (hour: number) =>
  TIME_OF_DAY_BANDS.findIndex(({ from, to }) => hour >= from && hour < (to || 24));
