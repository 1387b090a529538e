import { router } from 'expo-router';

/** Leaves a page for the one below it; where a link led straight to the page, for the home tab. */
export const goBack = () => (router.canGoBack() ? router.back() : router.replace('/'));
