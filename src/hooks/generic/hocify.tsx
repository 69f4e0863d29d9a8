import type { ComponentType } from 'react';

/** Hands a hook's result to a component as properties. The wrapper's own properties win. */
export const hocify =
  <Result extends object>(useResult: () => Result) =>
  <Props extends object>(Component: ComponentType<Props>) =>
    function WithHook(props: Omit<Props, keyof Result> & Partial<Props>) {
      return <Component {...({ ...useResult(), ...props } as unknown as Props)} />;
    };
