import { makeStyles } from '@/core/theme/makeStyles'

/** Options in a panel over a masked page. */
export const useMaskedOptionStyles = makeStyles(tokens => ({
  icon: { width: 36, height: 36 },
  mask: { position: 'absolute', inset: 0, zIndex: 1, backgroundColor: 'rgba(51, 51, 51, 0.6)' },
  modalCon: { position: 'absolute', left: 0, right: 0, zIndex: 2 },
  modalInnerCon: { marginHorizontal: 24, borderRadius: 12, backgroundColor: tokens['bg-card'] },
  itemWrap: { flexDirection: 'row', alignItems: 'center' },
  itemIcon: { width: 16, height: 16, marginLeft: 16, marginRight: 16, tintColor: tokens['common-primary'] },
  item: { fontSize: 16, fontWeight: 'bold', lineHeight: 48, color: tokens['common-primary'] },
  separator: { height: 1, marginLeft: 48, backgroundColor: tokens['common-border'] },
}))
