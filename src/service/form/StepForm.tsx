import type { ComponentChildren } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import type { Way } from '../../runtime/work/Way.ts';

interface StepFormProps {
  /** Returns `false` when a field is missing or wrong. */
  submit(): boolean | Promise<boolean | Way>;
  children: ComponentChildren;
}

const firstProblem = 'button.not-valid, .not-valid :is(input, textarea), [aria-invalid="true"]';

/** One step of the form. It opens at its top, and focuses the first wrong field when the customer cannot go on. */
export function StepForm({ submit, children }: StepFormProps) {
  const form = useRef<HTMLFormElement>(null);
  useEffect(() => {
    form.current?.closest('.layout')?.scrollTo(0, 0);
  }, []);
  const onSubmit = async (event: Event) => {
    event.preventDefault();
    const answer = await submit();
    if (!answer) requestAnimationFrame(() => form.current?.querySelector<HTMLElement>(firstProblem)?.focus());
    return answer;
  };
  return (
    <form class="stack" ref={form} noValidate onSubmit={onSubmit}>
      {children}
    </form>
  );
}
