/*
 * Lists the accounts that share the signed-in doctor's mobile number, each with the count of its
 * own new orders. An account's avatar address points back to the picture route here, which draws
 * the tile by tenant id.
 */
import { Hospital as Building } from 'lucide-static';
import { palette, tile } from '../../src/ui_kit/images/draw';
import { isNew } from '../data/orders';
import type { Hospital } from '../Hospital';

/** A doctor's accounts at the hospitals that he works for. */
export function tenants(hospital: Hospital): void {
  const { api, app, data } = hospital;
  const colors = [palette.green, palette.blue];

  app.get('/tenant-pictures/:id', (request, response) => {
    // Tenant 1 gives 1 % 2 = 1, blue; tenant 2 gives 0, green.
    response.type('svg').send(tile(Building, colors[Number(request.params.id) % colors.length]!)());
  });

  api.get('user/getTenantList', {}, ({ doctor }) =>
    data.doctors
      .filter(({ mobile }) => mobile === doctor.mobile)
      .map(({ id, tenantId, tenantName }) => ({
        id,
        tenantName,
        avatar: `${hospital.url}/tenant-pictures/${tenantId}`,
        isLoginAccount: id === doctor.id,
        serviceOrderCount: data.orders.filter((order) => order.doctorAccountId === id && isNew(order)).length,
      })),
  );
}
