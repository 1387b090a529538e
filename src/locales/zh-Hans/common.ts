/**
 * Simplified Chinese texts for finishing and for following the system setting.
 */
export const common = {
  done: '完成',
  system: '跟随系统',
} as const;
