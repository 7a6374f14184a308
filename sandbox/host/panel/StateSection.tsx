/*
 * Draws the controls for the simulated account, API, phone and page layouts. No switch is kept
 * here: each control reads its value from the switches prop and sends a change upward, so the
 * screen follows once the parent passes new switches. Size goes through onResize and the rest
 * through onChange. Folds show how many of their switches differ from the defaults, and the last
 * button puts back all but the open page and the size.
 */
import { groupBy } from 'es-toolkit'
import { layoutNames, layouts } from '../../api/layouts'
import { moods } from '../../api/moods'
import { accounts } from '../../world/accounts'
import type { PhoneControl } from '../PhoneControl'
import { brands, defaults, networks, platforms, type Switches, sizes, writeSwitches } from '../Switches'
import { Choice } from './Choice'
import { Folded } from './Folded'
import { MethodList } from './MethodList'
import { olderHost } from './olderHost'
import { PathList } from './PathList'
import { SensorButtons } from './SensorButtons'
import { VersionField } from './VersionField'

/**
 * Choice takes a record of key to label, so the title is picked out of each account.
 * Object.fromEntries loses the exact keys, and the cast brings them back.
 */
const accountTitles = Object.fromEntries(Object.entries(accounts).map(([key, { title }]) => [key, title])) as Record<
  Switches['account'],
  string
>
/**
 * A size is a pair of width and height, so 400 and 800 would read "400 × 800".
 */
const sizeTitles = Object.fromEntries(Object.entries(sizes).map(([key, size]) => [key, size.join(' × ')])) as Record<
  Switches['size'],
  string
>

interface Props {
  switches: Switches
  phone?: PhoneControl
  /**
   * Gets just the switches a control sets, such as `{ mood }`; the older-host button sends version
   * and without together.
   */
  onChange: (changes: Partial<Switches>) => void
  onResize: (size: Switches['size']) => void
}

export function StateSection({ switches, phone, onChange, onResize }: Props) {
  // Open and size are split off, so that neither a visit to another page nor a resize counts as a
  // change to reset.
  const { open, size, ...state } = switches
  // With open and size filled in from the defaults, an empty result from writeSwitches means there
  // is nothing to reset, and the button is disabled.
  const changed = writeSwitches({ ...defaults, ...state }) !== ''
  // Two arrays are never equal by ===, so they are compared as joined text. Order counts: "a,b" is
  // not "b,a", so taking the same methods away in another order does not press the button.
  const isOlder = state.version === olderHost.version && String(state.without) === String(olderHost.without)

  // Gives one fold per area, holding the names of its layouts; each name is also a key of the
  // switches.
  const areas = groupBy(layoutNames, name => layouts[name].area)

  return (
    <div className="scroll state">
      <Choice label="账号" choices={accountTitles} value={state.account} onChoose={account => onChange({ account })} />
      <Choice label="接口" choices={moods} value={state.mood} onChoose={mood => onChange({ mood })} />
      <Choice
        label="外观"
        choices={{ light: '浅色', dark: '深色' }}
        columns={2}
        value={state.theme}
        onChoose={theme => onChange({ theme })}
      />
      <Folded title="手机" note={countChanged(switches, phoneSwitches)}>
        <Choice
          label="网络"
          choices={networks}
          columns={2}
          value={state.network}
          onChoose={network => onChange({ network })}
        />
        <Choice
          label="系统"
          choices={platforms}
          columns={2}
          value={state.platform}
          onChoose={platform => onChange({ platform })}
        />
        <Choice
          label="手机品牌"
          choices={brands}
          columns={2}
          value={state.brand}
          onChoose={brand => onChange({ brand })}
        />
        <Choice
          label="键盘"
          choices={{ off: '不弹出', on: '弹出' }}
          columns={2}
          value={state.keyboard}
          onChoose={keyboard => onChange({ keyboard })}
        />
        <div className="beside">
          <Choice label="屏幕" choices={sizeTitles} columns={2} value={size} onChoose={onResize} />
        </div>
        <div className="version">
          <VersionField key={state.version} version={state.version} onChange={version => onChange({ version })} />
          <button
            type="button"
            aria-pressed={isOlder}
            title={`版本 ${olderHost.version}，缺少 ${olderHost.without.length} 个较新的方法`}
            onClick={() => onChange(isOlder ? { version: defaults.version, without: defaults.without } : olderHost)}
          >
            旧版宿主
          </button>
        </div>
      </Folded>
      {Object.entries(areas).map(([area, names]) => (
        <Folded key={area} title={area} note={countChanged(switches, names)}>
          {names.map(name => (
            <Choice<string>
              key={name}
              label={layouts[name].title}
              choices={layouts[name].values}
              columns={Math.min(Object.keys(layouts[name].values).length, 3)}
              value={state[name]}
              onChoose={value => onChange({ [name]: value })}
            />
          ))}
        </Folded>
      ))}
      <MethodList methods={phone?.methods ?? []} without={state.without} onChange={without => onChange({ without })} />
      <PathList />
      <SensorButtons phone={phone} />
      <button type="button" disabled={!changed} onClick={() => onChange({ ...defaults, open, size })}>
        恢复默认
      </button>
    </div>
  )
}

/**
 * The switches counted in the phone fold's note. A control added to that fold needs its key here
 * too, or its changes go uncounted. Size is counted although the reset leaves it alone.
 */
const phoneSwitches = ['network', 'platform', 'brand', 'keyboard', 'size', 'version'] as const

/**
 * With network and brand changed it gives "改了 2", and with nothing changed an empty note.
 */
function countChanged(switches: Switches, names: readonly (keyof Switches)[]) {
  // Compares by ===, so a list such as `without` would be judged by reference and should not be
  // among the names.
  const changed = names.filter(name => switches[name] !== defaults[name]).length
  return changed ? `改了 ${changed}` : ''
}
