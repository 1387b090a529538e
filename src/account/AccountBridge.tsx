import { useEffect } from 'react';
import { startServices } from './services';

export function AccountBridge() {
  useEffect(startServices, []);
  return null;
}
