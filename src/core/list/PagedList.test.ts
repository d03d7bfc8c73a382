/*
 * Checks how `PagedList` merges and ends its pages when requests overlap, fail or bring an item
 * twice. Each load puts a function into the queue of `openList`, and `answer` takes the oldest one
 * out, so a request must have started before a test can answer it.
 */
import { expect, test } from 'vitest';
import { PagedList } from './PagedList';

/** Pages of two, whose answers arrive when the test says so. */
function openList(total?: number) {
  const answers: ((items?: string[]) => Promise<void>)[] = [];
  const asked: number[] = [];
  const list = new PagedList<string>({
    load: (page) => {
      asked.push(page);
      return new Promise((resolve, reject) => {
        answers.push(async (items) => {
          // An empty array is truthy and arrives as an empty page; only a call without items makes
          // the load fail.
          if (items) resolve({ code: 0, msg: '', data: items } as never);
          else reject(new Error('no network'));
          // The timer fires after the pending promise callbacks, so the list has taken the answer
          // in when `answer` returns.
          await new Promise((settled) => setTimeout(settled));
        });
      });
    },
    read: (answer) => ({ items: (answer as unknown as { data: string[] }).data, total }),
    // An item is written as its name and, after a blank, its state.
    keyOf: (item) => item.split(' ')[0],
    pageSize: 2,
  });
  return { list, asked, answer: (items?: string[]) => answers.shift()!(items) };
}

test('a scroll to the end keeps a refresh from nothing', async () => {
  const { list, asked, answer } = openList();
  void list.refresh();
  await answer(['old', 'older']);
  void list.refresh();
  // This gets the promise of the running refresh and asks for nothing, hence 1, 1, 2 in `asked`.
  const more = list.loadMore();
  await answer(['new', 'old']);
  expect(await more).toBe(true);
  expect(list.items).toEqual(['new', 'old']);

  void list.loadMore();
  await answer(['older']);
  expect([list.items, asked]).toEqual([['new', 'old', 'older'], [1, 1, 2]]);
});

test('an item that a new one pushed onto the next page stands once, as it is now, and the list still ends', async () => {
  const { list, answer } = openList(5);
  void list.refresh();
  await answer(['d', 'c']);
  void list.loadMore();
  await answer(['c accepted', 'b']);
  // Repeated items count as received: 2 + 2 = 4 is below the total of 5, though three stand in the
  // list. The last page makes it 5.
  expect([list.items, list.hasMore]).toEqual([['d', 'c accepted', 'b'], true]);
  void list.loadMore();
  await answer(['a']);
  expect([list.items, list.hasMore]).toEqual([['d', 'c accepted', 'b', 'a'], false]);
});

test('a reload changes the list once all of its pages are there', async () => {
  const { list, answer } = openList();
  void list.refresh();
  await answer(['d', 'c']);
  void list.loadMore();
  await answer(['b', 'a']);
  void list.reload();
  // The pages are asked for one after the other, so page 2 is still open here and the old items
  // stay.
  await answer(['d', 'c']);
  expect(list.items).toEqual(['d', 'c', 'b', 'a']);
  await answer(['b off', 'a']);
  expect([list.items, list.hasMore]).toEqual([['d', 'c', 'b off', 'a'], true]);
});

test('a failure is forgotten with the next answer, even an empty one', async () => {
  const { list, answer } = openList();
  void list.refresh();
  await answer();
  expect(list).toMatchObject({ status: 'failed', complaint: '网络连接不可用，请稍后重试' });
  void list.refresh();
  await answer([]);
  expect(list).toMatchObject({ status: 'loaded', complaint: '', isEmpty: true });
});
