import { expect, test, vi } from 'vitest';
import { forEachScope, switchScope } from './accountScope';
import { logger } from './logger';

test('a listener that throws stops neither the next sign-in nor the other listeners', () => {
  const noted = vi.spyOn(logger, 'error').mockReturnValue();
  const heard: string[] = [];
  switchScope('ada');
  forEachScope((scope) => {
    scope.onClose(() => {
      throw new Error('broken');
    });
    scope.onClose(() => heard.push(`${scope.userId} left`));
    if (scope.userId === 'ben') throw new Error('broken');
  });
  forEachScope(({ userId }) => heard.push(userId));
  switchScope('ben');
  switchScope('cleo');
  expect(heard).toEqual(['ada', 'ada left', 'ben', 'ben left', 'cleo']);
  expect(noted).toHaveBeenCalledTimes(3);
});
