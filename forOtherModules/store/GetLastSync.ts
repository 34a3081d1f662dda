import { NullDateTime } from '../../src/runtime/values/dateTime.ts';
import { LocalLastSync } from '../../src/store/content/LocalLastSync.ts';

export async function GetLastSync(SyncUnit: string): Promise<string> {
  const [row] = await LocalLastSync.rows({ where: { SyncUnit }, limit: 1 });
  return row?.LastSync ?? NullDateTime;
}
