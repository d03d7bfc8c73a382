import { useEffect, useState, type ComponentType } from 'react';

/**
 * A component whose code is fetched when it is first shown, and that is simply there from then on. React's own `lazy`
 * holds what arrives quickly back for 300 ms, so that a fallback doesn't flash; here nothing stands in its place.
 */
export function lazyComponent<P extends object>(load: () => Promise<ComponentType<P>>): ComponentType<P> & { preload: () => void } {
  let loaded: ComponentType<P> | undefined;
  let loading: Promise<ComponentType<P>> | undefined;

  const fetchOnce = () => {
    loading ??= load().then(
      (component) => (loaded = component),
      (error: unknown) => {
        // The next one who needs it tries again.
        loading = undefined;
        throw error;
      },
    );
    return loading;
  };

  function LazyComponent(props: P) {
    const [Component, setComponent] = useState(() => loaded);
    const [failure, setFailure] = useState<{ error: unknown }>();
    useEffect(() => {
      if (!Component) fetchOnce().then((component) => setComponent(() => component), (error: unknown) => setFailure({ error }));
    }, [Component]);
    if (failure) throw failure.error;
    return Component ? <Component {...props} /> : null;
  }
  // A failure shows where the component is used.
  return Object.assign(LazyComponent, { preload: () => void fetchOnce().catch(() => undefined) });
}
