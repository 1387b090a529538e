import { router } from 'expo-router';

/** Plays the story of a month, 0 being January. */
export const openWrappedStory = (year: number, month: number) =>
  router.navigate(`/wrapped?year=${year}&month=${month}`);
