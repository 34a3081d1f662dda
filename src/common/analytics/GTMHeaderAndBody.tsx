import { useEffect } from 'preact/hooks';
import { background } from '../../runtime/work/run.ts';
import { loadTagContainer } from './loadTagContainer.ts';

/** Brings the tag manager into the page. It draws nothing. */
export function GTMHeaderAndBody() {
  useEffect(() => background('GTMHeaderAndBody', loadTagContainer), []);
  return null;
}
