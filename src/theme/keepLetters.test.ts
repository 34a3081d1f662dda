import { Fragment, h } from 'preact';
import { renderToString } from 'preact-render-to-string';
import { expect, test } from 'vitest';
import { keepLetters } from './keepLetters.ts';

test('a word of one letter stays on one line with the next word, and an ending with its word, in every part of a text', () => {
  keepLetters();
  const inner = h(Fragment, null, 'a w domu z mężu i ');
  const drawn = renderToString(
    h(
      'p',
      { title: 'i tu' },
      'I z ',
      'Anna',
      ', ',
      inner,
      h('b', null, '5 i 6 (o tym) też u'),
      'e-mail, SMS-ów, biało-czerwony',
    ),
  );
  const expected =
    '<p title="i tu">I_z_Anna, a_w_domu z_mężu i_<b>5 i_6 (o_tym) też u</b>e-|mail, SMS-|ów, biało-czerwony</p>';
  expect(drawn).toBe(expected.replaceAll('_', '\u00a0').replaceAll('|', '\u2060'));
});
