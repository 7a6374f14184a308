/** A host of some years ago: what a member sees who never updated. */
export const olderHost = {
  version: '5.3.0',
  without: [
    'sendRequest',
    'open_schema_v2',
    'closePage',
    'statusBarV2',
    'translucentV2',
    'getSemanticColors',
    'shareToChannel',
    'previewImages2',
  ],
}
