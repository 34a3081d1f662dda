import type { UpgradeProgress } from '../../runtime/work/lifeCycle.ts';

/** The download is the first half of getting new content: when it is complete, the bar stands at 50. */
export const upgradePercentage = ({ Completed, Total }: UpgradeProgress): number =>
  Total > 0 ? Math.trunc((Completed * 50) / Total) : 0;
