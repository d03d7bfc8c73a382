/*
 * Checks that address lists become named files and survive being written back.
 */
import { expect, test } from 'vitest';
import { readAttachments, writeAttachments } from './attachment';

// An empty entry between commas still yields a file, and "50%.pdf", which can't be decoded, keeps
// its raw name.
test.each([
  [undefined, []],
  ['https://a.cn/1/A.PDF,https://a.cn/2/b.docx', ['a.pdf', 'b.docx']],
  ['https://a.cn/1/%E8%A1%80.pdf,,https://a.cn/50%.pdf,', ['血.pdf', '无效附件', '50%.pdf']],
])('files are read with or without a last comma, whatever their addresses hold: %s', (text, names) => {
  expect(readAttachments(text, { inLowerCase: true }).map(({ name }) => name)).toEqual(names);
});

test("a comma in a file's address doesn't make two files of it", () => {
  const files = readAttachments('https://a.cn/a%2Cb.pdf');
  // Writing turns the comma into "%2C", so splitting finds one address.
  expect(readAttachments(writeAttachments([{ ...files[0]!, url: 'https://a.cn/a,b.pdf' }])).map(({ name }) => name)).toEqual(['a,b.pdf']);
});
