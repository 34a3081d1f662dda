import type { StoryStructure } from '../../model/notifications/StoryStructure.ts';
import { externalPrefix } from '../../platform/app/openExternal.ts';
import { GetOperatingSystemJS } from '../../platform/GetOperatingSystemJS.ts';
import { Mobile_OperatingSystem } from '../../platform/Mobile_OperatingSystem.ts';

/** What is reported of a tapped link. The evaluation knows links on Android phones by their prefix. */
export function storyLog({ Id, Name }: StoryStructure, Link: string): string {
  const mark = GetOperatingSystemJS() === Mobile_OperatingSystem.Android ? externalPrefix : '';
  return `Story ${Id} ${Name} ${mark}${Link}`;
}
