import { useNavigation } from '@react-navigation/native'
import type { TitleBarButtonProps } from '@/components/TitleBarButton'
import { useUserPermission } from '@/components/useUserPermission'
import type { Navigation } from '@/core/navigation'
import { PerCodes } from '@/core/session/permissions'
import { pushToFeeInstructionWeb } from '@/web/fixedPages'

/** The button in the title bar that explains service fees, if the advisor has the right to see it. */
export function useFeeInstruction(): TitleBarButtonProps[] {
  const navigation = useNavigation<Navigation>()
  const { visible } = useUserPermission({ perCode: PerCodes.FWFSM })
  return visible ? [{ longText: '服务费说明', onPress: () => pushToFeeInstructionWeb(navigation) }] : []
}
