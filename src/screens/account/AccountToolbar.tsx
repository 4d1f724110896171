import { NavToolbar } from '#/components/molecules/NavToolbar';
import { useAppNavigation } from '#/navigation/AppNavigation';

/** A title and the way back. */
export function AccountToolbar({ title, onBack }: { title: string; onBack?: () => void }) {
  const navigation = useAppNavigation();
  return <NavToolbar displayBackArrow title={title} onBackPress={onBack ?? navigation.goBack} />;
}
