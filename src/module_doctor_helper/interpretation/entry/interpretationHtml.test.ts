/*
 * Pins down the markup interpretationHtml produces: order, escaping and line breaks, the last one
 * included.
 */
import { expect, test } from 'vitest';
import { interpretationHtml } from './interpretationHtml';

// Double quotes stay in text but are escaped in an address, where they would end the attribute.
test.each([
  [[{ text: 'A\n' }, { image: 'https://a.cn/1.png' }, { text: '\nB\n' }], 'A<br/><img src="https://a.cn/1.png"/><br/>B<br/>'],
  [[{ text: '血压 <120 & "稳定"\n\n' }], '血压 &lt;120 &amp; "稳定"<br/><br/>'],
  [[{ image: 'https://a.cn/1.png?a=1&b="2"' }], '<img src="https://a.cn/1.png?a=1&amp;b=&quot;2&quot;"/>'],
])('a document is written as the patient reads it', (parts, html) => {
  expect(interpretationHtml(parts)).toBe(html);
});
