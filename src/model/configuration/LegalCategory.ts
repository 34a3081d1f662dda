/** The categories of legal documents that the app names. The back end knows more. */
export const LegalCategory = { SegmentationTabacco: 1 } as const;
