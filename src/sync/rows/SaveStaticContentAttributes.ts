import type { StaticContentSyncStructRec } from '../../model/configuration/staticContentRecords.ts';
import { LocalStaticContent, SaveStaticContent } from '../../phoneData/content/LocalStaticContent.ts';
import { turns } from '../../runtime/work/turns.ts';

const inTurn = turns();

/** Keeps one row an attribute. */
export const SaveStaticContentAttributes = (
  StaticContent: readonly StaticContentSyncStructRec[],
): Promise<void> =>
  inTurn(async () => {
    const stored = await LocalStaticContent.rows({ limit: -1 });
    const ids = new Map(stored.map(({ AttributeId, Id }) => [AttributeId, Id]));
    await SaveStaticContent(
      StaticContent.map(({ IsDirectionURL, ...content }) => ({
        ...content,
        Id: ids.get(content.AttributeId) ?? 0,
        IsRedirectToExternalURL: IsDirectionURL,
      })),
    );
  });
