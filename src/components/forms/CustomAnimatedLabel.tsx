import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

interface CustomAnimatedLabelProps {
  Label: ComponentChildren;
  IsValid?: boolean;
  ExtendedClass?: string;
  /**
   * One input, text area or selection list. It has `aria-required` if it is: with `required`, Firefox lets a screen
   * reader call it wrong before anything is typed.
   */
  children: ComponentChildren;
}

/** A form field whose label lies in the empty field, and moves up when the field has the focus or a value. */
export function CustomAnimatedLabel(props: CustomAnimatedLabelProps) {
  const { Label, IsValid = true, ExtendedClass = '', children } = props;
  const box = useRef<HTMLLabelElement>(null);
  useLayoutEffect(() => {
    const field = box.current?.querySelector<HTMLInputElement>('input, textarea, select');
    // The styles recognise an empty field by `:placeholder-shown`, so it needs a placeholder.
    if (field && !field.placeholder) field.placeholder = ' ';
    field?.setAttribute('aria-invalid', String(!IsValid));
  });
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the host's field comes into it.
    <label class={`animated-label ${IsValid ? '' : 'not-valid'} ${ExtendedClass}`} ref={box}>
      <span class="animated-label-text">{Label}</span>
      <span class="animated-label-input">{children}</span>
    </label>
  );
}
