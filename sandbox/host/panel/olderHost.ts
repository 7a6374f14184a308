/** A host from before version 5: what a member sees who never updated. */
export const olderHost = {
  version: '5.0.0',
  without: [
    'sendRequest',
    'open_schema_v2',
    'closePage',
    'statusBarV2',
    'translucentV2',
    'getSemanticColors',
    'shareToChannel',
    'native_share_v5',
    'previewImages2',
    'toast_v5',
    'dialog_v5',
    'dialog_v5_a',
    'dialog_v5_c',
  ],
}
