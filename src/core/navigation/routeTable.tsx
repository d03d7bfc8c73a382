import type { ComponentType, ReactNode } from 'react';
import { lazyComponent } from '../lazyComponent';

/** Route names with the pages that they open; each page gets the route's one arguments value. */
export type RouteTable = Record<string, (args: unknown) => ReactNode>;

/**
 * A page whose code is fetched when it is first opened:
 *
 *     '/pageContract': lazyPage(async () => (await import('./PageContract')).PageContract, (args) => args as ContractArguments),
 */
export function lazyPage<P extends object>(
  load: () => Promise<ComponentType<P>>,
  toProps: (args: unknown) => P = () => ({}) as P,
): (args: unknown) => ReactNode {
  const Page = lazyComponent(load);
  return (args) => {
    Page.preload();
    return <Page {...toProps(args)} />;
  };
}
