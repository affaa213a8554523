package uk.orvanta.serial;

import android.Manifest;
import android.annotation.SuppressLint;
import android.bluetooth.BluetoothAdapter;
import android.bluetooth.BluetoothDevice;
import android.bluetooth.BluetoothManager;
import android.bluetooth.BluetoothSocket;
import android.os.Build;
import android.util.Base64;
import com.getcapacitor.JSArray;
import com.getcapacitor.JSObject;
import com.getcapacitor.PermissionState;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import com.getcapacitor.annotation.Permission;
import com.getcapacitor.annotation.PermissionCallback;
import java.io.IOException;
import java.util.Arrays;
import java.util.UUID;
import java.util.concurrent.ExecutorService;
import java.util.concurrent.Executors;

/**
 * The serial port profile of classic Bluetooth, one link at a time. Bytes cross the bridge as Base64 text.
 * Events: "received" {data}, and "lost" when a link breaks that the page has not ended itself.
 */
@SuppressLint("MissingPermission")
@CapacitorPlugin(
    name = "ClassicSerial",
    permissions = @Permission(alias = ClassicSerialPlugin.NEARBY, strings = { Manifest.permission.BLUETOOTH_CONNECT })
)
public class ClassicSerialPlugin extends Plugin {

    static final String NEARBY = "nearby";
    private static final UUID SERIAL_PORT = UUID.fromString("00001101-0000-1000-8000-00805F9B34FB");

    /** Connecting and reading block, each link on a thread of its own; writes keep their order on another. */
    private final ExecutorService links = Executors.newCachedThreadPool();
    private final ExecutorService writes = Executors.newSingleThreadExecutor();

    private BluetoothSocket current;

    /** The devices paired in the system's settings. */
    @PluginMethod
    public void paired(PluginCall call) {
        BluetoothAdapter adapter = adapterFor(call);
        if (adapter == null) return;
        JSArray devices = new JSArray();
        for (BluetoothDevice device : adapter.getBondedDevices()) {
            String name = device.getName();
            devices.put(new JSObject().put("id", device.getAddress()).put("name", name == null ? "" : name));
        }
        call.resolve(new JSObject().put("devices", devices));
    }

    /** Ends an open link first. */
    @PluginMethod
    public void connect(PluginCall call) {
        BluetoothAdapter adapter = adapterFor(call);
        if (adapter == null) return;
        BluetoothSocket socket;
        try {
            socket = adapter.getRemoteDevice(call.getString("id")).createRfcommSocketToServiceRecord(SERIAL_PORT);
        } catch (IOException | IllegalArgumentException error) {
            call.reject(error.getMessage());
            return;
        }
        replaceBy(socket);
        links.execute(() -> {
            try {
                socket.connect();
            } catch (IOException error) {
                close(socket);
                call.reject(error.getMessage());
                return;
            }
            call.resolve();
            read(socket);
        });
    }

    @PluginMethod
    public void write(PluginCall call) {
        BluetoothSocket socket = open();
        if (socket == null) {
            call.reject("No device is connected");
            return;
        }
        writes.execute(() -> {
            try {
                socket.getOutputStream().write(Base64.decode(call.getString("data", ""), Base64.DEFAULT));
                call.resolve();
            } catch (IOException | IllegalArgumentException error) {
                call.reject(error.getMessage());
            }
        });
    }

    @PluginMethod
    public void disconnect(PluginCall call) {
        replaceBy(null);
        call.resolve();
    }

    @Override
    protected void handleOnDestroy() {
        replaceBy(null);
        links.shutdown();
        writes.shutdown();
    }

    private void read(BluetoothSocket socket) {
        byte[] buffer = new byte[1024];
        try {
            for (int count; (count = socket.getInputStream().read(buffer)) >= 0;) {
                String data = Base64.encodeToString(Arrays.copyOf(buffer, count), Base64.NO_WRAP);
                if (isOpen(socket)) notifyListeners("received", new JSObject().put("data", data));
            }
        } catch (IOException error) {
            // The only sign of a broken link, and of one that was ended here.
        }
        if (close(socket)) notifyListeners("lost", new JSObject());
    }

    private synchronized BluetoothSocket open() {
        return current;
    }

    private synchronized boolean isOpen(BluetoothSocket socket) {
        return current == socket;
    }

    private synchronized void replaceBy(BluetoothSocket next) {
        BluetoothSocket last = current;
        current = next;
        if (last != null) closeQuietly(last);
    }

    /** Returns whether the link was still the open one. */
    private synchronized boolean close(BluetoothSocket socket) {
        closeQuietly(socket);
        if (current != socket) return false;
        current = null;
        return true;
    }

    private static void closeQuietly(BluetoothSocket socket) {
        try {
            socket.close();
        } catch (IOException error) {
            // It is gone either way.
        }
    }

    /** Returns null when the call has been answered or waits for the user's permission. */
    private BluetoothAdapter adapterFor(PluginCall call) {
        // Before Android 12 the permission comes with the installation.
        if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S && getPermissionState(NEARBY) != PermissionState.GRANTED) {
            requestPermissionForAlias(NEARBY, call, "afterRequest");
            return null;
        }
        BluetoothAdapter adapter = getContext().getSystemService(BluetoothManager.class).getAdapter();
        if (adapter != null && adapter.isEnabled()) return adapter;
        call.reject(adapter == null ? "Bluetooth is not supported" : "Bluetooth is off");
        return null;
    }

    @PermissionCallback
    private void afterRequest(PluginCall call) {
        if (getPermissionState(NEARBY) != PermissionState.GRANTED) call.reject("Permission denied");
        else if (call.getMethodName().equals("paired")) paired(call);
        else connect(call);
    }
}
