import { flag, maybe, model, text } from '#/utils/model';
import type { DropdownOption } from './DropdownOption';
import { Region } from './Region';

export class RegionArea extends model('RegionArea', {
  longitude: text('longitude'),
  latitude: text('latitude'),
  code: text('code'),
  name: text('name'),
  active: flag('active'),
  region: maybe(() => Region, 'emirate'),
}) {
  get toDropdownOption(): DropdownOption {
    return { value: this.code, label: this.name };
  }
}
