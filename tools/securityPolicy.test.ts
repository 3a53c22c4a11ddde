/*
 * Ties the policy in README.md to index.html: the hash covers every character between the script
 * tags, so even a changed space there needs a new one.
 */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

test('the security policy for hosts allows the script that stands in the page itself', () => {
  const [, script] = /<script>(.*?)<\/script>/s.exec(readFileSync('index.html', 'utf8'))!;
  const hash = createHash('sha256').update(script).digest('base64');
  expect(readFileSync('README.md', 'utf8')).toContain(`script-src 'self' 'sha256-${hash}'`);
});
