import type { StaticContentSyncStructRec } from '../model/configuration/staticContentRecords.ts';
import { LocalStaticContent, SaveStaticContent } from '../store/content/LocalStaticContent.ts';

/** Keeps one row an attribute. */
export async function SaveStaticContentAttributes(
  StaticContent: readonly StaticContentSyncStructRec[],
): Promise<void> {
  const stored = await LocalStaticContent.rows({ limit: -1 });
  const ids = new Map(stored.map(({ AttributeId, Id }) => [AttributeId, Id]));
  await SaveStaticContent(
    StaticContent.map(({ IsDirectionURL, ...content }) => ({
      ...content,
      Id: ids.get(content.AttributeId) ?? 0,
      IsRedirectToExternalURL: IsDirectionURL,
    })),
  );
}
