import { BarSign, CollectSign, DetailBar } from '@/components/bars/DetailBar'
import { playReallyCall } from '@/components/modules/ModuleHelpers'
import { t } from '@/i18n'
import { toast } from '@/platform/overlays'
import { NavigationService } from '@/router/NavigationService'
import { color } from '@/styles'
import { ReportKind } from '@/utils/numberings'
import type { Id } from '@/utils/values'

interface Props {
  /** Until its record is here, the page can do nothing. */
  isReady: boolean
  /** What is reported, with its `HouseServerKind`. */
  report?: { id: Id; house_type?: Id }
  share(): void
  /** Left out where nothing can be collected. */
  collect?(): void
  is_collect?: Id
  chat(): void
  phone?: string
}

/** The foot of a page about a house, an agency or an agent. */
export function HouseDetailActionBar({ isReady, report, share, collect, is_collect, chat, phone }: Props) {
  const guarded = (act: () => unknown) => () => void (isReady ? act() : toast('正在加载资源，请稍后'))
  return (
    <DetailBar
      buttons={[
        { title: t('chat'), ground: color.orange, onPress: guarded(chat) },
        { title: t('makePhone'), onPress: guarded(() => playReallyCall(phone)) },
      ]}
    >
      {report && (
        <BarSign
          title="举报"
          picture="/zorGroup/report2.png"
          onPress={guarded(() => NavigationService.navigate('Report', { ...report, type: ReportKind.house }))}
        />
      )}
      <BarSign title={t('share')} picture="/zorGroup/share.png" onPress={guarded(share)} />
      {collect && <CollectSign is_collect={is_collect} onPress={guarded(collect)} />}
    </DetailBar>
  )
}
