import { pillGround } from '@/components/tab/pillGround'
import { makeStyles } from '@/core/theme/makeStyles'

/** The styles of pills for screens that draw their tabs themselves. */
export const usePillTabStyles = makeStyles(tokens => ({
  wrapper: { flexShrink: 1, marginRight: 16 },
  container: { paddingRight: 8 },
  tabItem: {
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 8,
    paddingHorizontal: 16,
    borderRadius: 14,
    backgroundColor: pillGround(tokens),
  },
  activeTabItem: {},
  tabText: { height: 28, fontSize: 12, fontWeight: 'normal', lineHeight: 28, color: tokens['common-primary'] },
  activeTabText: { color: tokens['common-blue'] },
}))
