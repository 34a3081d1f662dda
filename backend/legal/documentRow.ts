import type { Language } from '../../src/model/configuration/Language.ts';
import { LegalDocumentMobileRec } from '../../src/model/configuration/legalRecords.ts';
import { inLanguage } from '../inLanguage.ts';
import type { ExampleDocument } from './legalDocuments.ts';

/** A document as the app gets it. */
export const documentRow = (document: ExampleDocument, language: Language, IsApproved: boolean) =>
  LegalDocumentMobileRec({
    LegalDocumentId: document.id,
    Name: inLanguage(language, document.name),
    Heading: inLanguage(language, document.heading),
    TextContent: inLanguage(language, document.text),
    HasFullDocument: document.hasFullText,
    IsMandatory: document.isMandatory,
    IsHidden: document.isHidden,
    IsApproved,
  });
