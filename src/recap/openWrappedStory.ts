import { router } from 'expo-router';

/** Opens the story of a month. 0 is January. */
export const openWrappedStory = (year: number, month: number) =>
  router.navigate(`/wrapped?year=${year}&month=${month}`);
