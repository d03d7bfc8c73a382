/*
 * Feeds link parameters to SchemaHelper.openApp and compares the open routes and the top argument.
 * Starting from /here shows whether a link reset the stack: one without a usable type leaves it
 * alone.
 */
import { expect, test } from 'vitest';
import { nav } from '@/core/navigation';
import { SchemaHelper } from './SchemaHelper';

test.each([
  [{ type: ['4', '5'], id: ['15'] }, ['/', '/pageExamineOrderDetail'], 15],
  [{ type: ['5'] }, ['/'], undefined],
  [{ type: ['9'], id: ['1'] }, ['/'], undefined],
  [{ type: [''] }, ['/here'], undefined],
  [undefined, ['/here'], undefined],
])('the link %j opens %j', (parameters, pages, argument) => {
  nav.reset('/here');
  SchemaHelper.openApp(parameters, () => undefined);
  expect(nav.routes.filter((route) => route.isOpen).map((route) => route.name)).toEqual(pages);
  expect(nav.top?.arguments).toBe(argument);
});
